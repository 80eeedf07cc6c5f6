import { i18nService } from '@/core/i18n/i18nService';
import { SheetTitleRow } from '@/ui/forms/SheetTitleRow';
import { WarningLine } from '@/ui/forms/WarningLine';
import { useStateWithRef } from '@/ui/hooks/useStateWithRef';
import { SheetModal } from '@/ui/sheets/SheetModal';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { WheelPicker } from './WheelPicker';
import type { WheelItem } from './wheelOptions';
import { ModalView, PickerWrapper, WheelRow } from './wheelParts';

interface Wheel<Name> {
  name: Name;
  items: readonly WheelItem[];
  testID?: string;
  /** Returns the wheel's accessibility label at this value. Without it, the label is the sheet's title. */
  labelFor?: (value: number) => string;
}

interface WheelSheetProps<Name extends string> {
  visible: boolean;
  title: string;
  /** From left to right. */
  wheels: readonly Wheel<Name>[];
  /** At each opening every wheel stands on the item nearest to its value. */
  values: Record<Name, number>;
  /** For a caller that wants the wheels to open again where they were left. */
  onTurn?: (values: Record<Name, number>) => void;
  /** Doesn't close the sheet: the caller does. */
  onSave: (values: Record<Name, number>) => void;
  /** Why Save had no effect. */
  warning?: string;
  /** `abandoned` is true after a tap above the sheet. */
  onClose: (abandoned: boolean) => void;
  ids?: { title: string; closeButton: string; saveButton: string };
}

/** A sheet of wheels, whose items count only once they are saved. */
export function WheelSheet<Name extends string>(props: WheelSheetProps<Name>) {
  const { visible, onClose } = props;
  return (
    <SheetModal
      visible={visible}
      onBackdropPress={() => onClose(true)}
      onRequestClose={() => onClose(false)}
    >
      <OpenSheet {...props} />
    </SheetModal>
  );
}

/** A component of its own, so that its state begins at `values` again with each opening. */
function OpenSheet<Name extends string>({
  title,
  wheels,
  values,
  onTurn,
  onSave,
  warning,
  onClose,
  ids,
}: WheelSheetProps<Name>) {
  const { t } = i18nService.useTranslation();
  const [onWheels, setOnWheels, newest] = useStateWithRef(() => {
    const offered = { ...values };
    for (const { name, items } of wheels) offered[name] = nearestValue(items, values[name]);
    return offered;
  });

  const turn = (name: Name, value: number) => {
    setOnWheels({ ...newest.current, [name]: value });
    onTurn?.(newest.current);
  };

  return (
    <ModalView>
      <SheetTitleRow
        title={title}
        onClose={() => onClose(false)}
        action={t('common.save')}
        onAction={() => onSave(newest.current)}
        disabled={false}
        titleId={ids?.title}
        closeButtonId={ids?.closeButton}
        actionButtonId={ids?.saveButton}
      />
      <PickerWrapper>
        <WheelRow>
          {wheels.map(({ name, items, testID, labelFor }) => (
            <WheelPicker
              key={name}
              items={items}
              initialIndex={items.findIndex(({ value }) => value === onWheels[name])}
              onItemChange={({ value }) => turn(name, value)}
              style={wheels.length === 1 && onlyWheelStyle}
              {...accessibilityProps(testID, {
                accessibilityLabel: labelFor?.(onWheels[name]) ?? title,
              })}
            />
          ))}
        </WheelRow>
      </PickerWrapper>
      {warning && <WarningLine>{warning}</WarningLine>}
    </ModalView>
  );
}

/** A wheel of single digits would be too narrow for a finger. */
const onlyWheelStyle = { minWidth: 160 };

function nearestValue(items: readonly WheelItem[], value: number): number {
  const distances = items.map((item) => Math.abs(item.value - value));
  return items[distances.indexOf(Math.min(...distances))]?.value ?? value;
}
