import { useState } from 'react';
import { i18nService } from '@/core/i18n/i18nService';
import { SheetTitleRow } from '@/ui/forms/SheetTitleRow';
import { SheetModal } from '@/ui/sheets/SheetModal';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { WheelPicker } from './WheelPicker';
import type { WheelItem } from './wheelOptions';
import { ModalView, PickerWrapper, WheelRow } from './wheelParts';

interface WheelSheetProps {
  visible: boolean;
  title: string;
  items: readonly WheelItem[];
  /** At each opening the wheel stands on the item nearest to it. */
  value: number;
  /** The caller closes the sheet. */
  onSave: (value: number) => void;
  onClose: () => void;
  ids?: { title: string; closeButton: string; saveButton: string; wheel: string };
}

/** A sheet with one wheel, whose item counts only once it is saved. */
export function WheelSheet({ visible, ...rest }: WheelSheetProps) {
  return (
    <SheetModal visible={visible} onBackdropPress={rest.onClose} onRequestClose={rest.onClose}>
      <OpenSheet {...rest} />
    </SheetModal>
  );
}

/** Of its own, so that each opening begins at `value` again. */
function OpenSheet({
  title,
  items,
  value,
  onSave,
  onClose,
  ids,
}: Omit<WheelSheetProps, 'visible'>) {
  const { t } = i18nService.useTranslation();
  const [initialIndex] = useState(() => nearestIndex(items, value));
  const [onWheel, setOnWheel] = useState(items[initialIndex]?.value ?? value);

  return (
    <ModalView>
      <SheetTitleRow
        title={title}
        onClose={onClose}
        action={t('common.save')}
        onAction={() => onSave(onWheel)}
        disabled={false}
        titleId={ids?.title}
        closeButtonId={ids?.closeButton}
        actionButtonId={ids?.saveButton}
      />
      <PickerWrapper>
        <WheelRow>
          <WheelPicker
            items={items}
            initialIndex={initialIndex}
            onItemChange={(item) => setOnWheel(item.value)}
            style={wheelStyle}
            {...accessibilityProps(ids?.wheel, { accessibilityLabel: title })}
          />
        </WheelRow>
      </PickerWrapper>
    </ModalView>
  );
}

/** A wheel of single digits would be too narrow for a finger. */
const wheelStyle = { minWidth: 160 };

function nearestIndex(items: readonly WheelItem[], value: number): number {
  const distances = items.map((item) => Math.abs(item.value - value));
  return distances.indexOf(Math.min(...distances));
}
