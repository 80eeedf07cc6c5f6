import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ERROR_NETWORK } from '@/core/http/errors';
import { i18nService } from '@/core/i18n/i18nService';
import { Message } from '@/core/overlays/Message';
import { announcements } from '@/platform/announcements/announcements';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import type { Refusal, SaveOutcome } from './saveEntry';

/** Keeps a form open while it is being saved. Then closes it, or returns the `refusal` for it to show. */
export function useSave() {
  const navigation = useNavigation();
  const close = useCloseScreen();
  const [isSaving, setIsSaving] = useState(false);
  const [refusal, setRefusal] = useState<Refusal>();

  /** Shows why the entry can't be saved. */
  const refuse = (reason: Refusal) => {
    setRefusal(reason);
    speak(reason);
  };

  const save = async (send: () => Promise<SaveOutcome>) => {
    setRefusal(undefined);
    setIsSaving(true);
    const outcome = await send();
    if (!outcome.refusal) {
      close();
      return;
    }
    setIsSaving(false);
    setRefusal(outcome.refusal);
    if (outcome.isAnnounced) return;
    // Without a banner, a member who has left the form would think that the entry was saved.
    if (!navigation.isFocused()) showBanner(outcome.refusal);
    else speak(outcome.refusal);
  };

  return { save, isSaving, refusal, refuse, setRefusal, close };
}

/** Announces the refusal: screen readers on phones don't read out by themselves what appears in a form. */
function speak(refusal: Refusal) {
  announcements.announceAlert(i18nService.t(`trackers.hydration.${refusal}`));
}

function showBanner(refusal: Refusal) {
  const isTaken = refusal === 'alreadyHave';
  Message.showAlert(isTaken ? i18nService.t('trackers.hydration.alreadyHave') : ERROR_NETWORK);
}
