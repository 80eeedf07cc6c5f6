import { AnimatedPopUp } from '@/ui/overlays/AnimatedPopUp';

const SLIDE_MS = 500;
/** The notice has slid out before the undo window closes. Otherwise a press on Undo could come too late. */
const UNDO_NOTICE_MS = 4000;
/** Includes the gap below the notice. */
const UNDO_NOTICE_HEIGHT = 64;

interface NoticeProps {
  /** Each change to true shows the notice for its set time. A change to false doesn't hide it. */
  isShow: boolean;
  title: string;
}

/**
 * Says that something was deleted, and offers to undo it. Render it after the `SuccessNotice`, so that it stays on top
 * while that one slides in.
 */
export function UndoNotice({ isShow, title, onUndo }: NoticeProps & { onUndo: () => void }) {
  return (
    <AnimatedPopUp
      notification={{ isShow, title, isUndo: true, onUndoPress: onUndo }}
      appearanceTime={SLIDE_MS}
      durationTime={UNDO_NOTICE_MS}
    />
  );
}

interface SuccessNoticeProps extends NoticeProps {
  durationMs: number;
  /** True while the undo notice is shown: it takes the place at the top, and this one goes below it. */
  isUndoShown: boolean;
}

export function SuccessNotice({ isShow, title, durationMs, isUndoShown }: SuccessNoticeProps) {
  return (
    <AnimatedPopUp
      notification={{ isShow, title }}
      appearanceTime={SLIDE_MS}
      durationTime={durationMs}
      top={isUndoShown ? UNDO_NOTICE_HEIGHT : 0}
    />
  );
}
