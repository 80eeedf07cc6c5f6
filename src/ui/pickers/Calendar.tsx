import { useDeferredValue, useState } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Button } from '@/ui/buttons/Button';
import { useStateWithRef } from '@/ui/hooks/useStateWithRef';
import { useWhileOpen } from '@/ui/navigation/useWhileOpen';
import { DialogCard, DialogModal } from '@/ui/sheets/DialogModal';
import { LiveText } from '@/ui/text/LiveText';
import {
  addDays,
  addMonths,
  type DateLimits,
  longDate,
  onAllowedDay,
  withinLimits,
} from './calendarDays';
import { type DateWheel, dayWheels, timeWheels } from './dateWheels';
import { keyHandlerProps } from './keyHandlerProps';
import { MonthPage } from './MonthPage';
import { WheelPicker } from './WheelPicker';
import { WheelRow } from './wheelParts';

interface CalendarProps extends DateLimits {
  isVisible: boolean;
  /** The date and time at which the picker opens; now when absent. */
  date?: Date;
  /** Gets the chosen day with the time of `date`. */
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  mode?: 'date' | 'time';
  /** For dates: "spinner" shows wheels, the others a calendar page of a month. */
  display?: 'default' | 'inline' | 'spinner';
  testID?: string;
}

const WheelsPlace = styled.View`
  align-items: center;
  margin: 16px 0;
`;

const Buttons = styled.View`
  flex-direction: row;
  justify-content: flex-end;
  margin-top: 8px;
`;

interface WheelsProps {
  wheels: DateWheel[];
  /** The accessibility label of each wheel. Without one, VoiceOver would read out all rows of the wheel. */
  label: string;
  onTurn: (wheel: DateWheel, value: number) => void;
}

function Wheels({ wheels, label, onTurn }: WheelsProps) {
  return (
    <WheelsPlace>
      <WheelRow>
        {wheels.map((wheel) => (
          <WheelPicker
            key={wheel.name}
            accessibilityLabel={label}
            items={wheel.items}
            index={wheel.items.findIndex(({ value }) => value === wheel.value)}
            onItemChange={({ value }) => onTurn(wheel, value)}
          />
        ))}
      </WheelRow>
    </WheelsPlace>
  );
}

/** The modal date picker. */
export function Calendar({ isVisible, onConfirm, onCancel, ...rest }: CalendarProps) {
  return (
    <DialogModal visible={isVisible} onClose={onCancel}>
      <CalendarCard onConfirm={onConfirm} onCancel={onCancel} {...rest} />
    </DialogModal>
  );
}

/** A component of its own, so that its state begins at `date` again with each opening. */
function CalendarCard({
  date,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
  mode = 'date',
  display = 'default',
  testID,
}: Omit<CalendarProps, 'isVisible'>) {
  const { t } = i18nService.useTranslation();
  const limits = { minimumDate, maximumDate };
  const [chosen, setChosen, newest] = useStateWithRef(() =>
    onAllowedDay(date ?? new Date(), limits),
  );
  const [month, setMonth] = useState(chosen);
  // The card opens sooner if its days are rendered after its first frame.
  const hasOpened = useDeferredValue(true, false);
  const hasWheels = mode === 'time' || display === 'spinner';

  const choose = (wanted: Date) => {
    const allowed = onAllowedDay(wanted, limits);
    setChosen(allowed);
    setMonth(allowed);
  };
  const confirm = () => onConfirm(withinLimits(newest.current, limits));

  // Ignores Enter while the dialog closes. The buttons check that by themselves.
  const whileOpen = useWhileOpen();
  const keys = keyHandlerProps({
    Enter: whileOpen(confirm),
    ...(!hasWheels && {
      ArrowLeft: () => choose(addDays(chosen, -1)),
      ArrowRight: () => choose(addDays(chosen, 1)),
      ArrowUp: () => choose(addDays(chosen, -7)),
      ArrowDown: () => choose(addDays(chosen, 7)),
      PageUp: () => choose(addMonths(chosen, -1)),
      PageDown: () => choose(addMonths(chosen, 1)),
    }),
  });

  return (
    <DialogCard testID={testID} {...keys}>
      {mode === 'date' && <LiveText>{longDate(chosen)}</LiveText>}
      {hasWheels ? (
        <Wheels
          wheels={mode === 'time' ? timeWheels(chosen) : dayWheels(chosen, limits)}
          label={longDate(chosen)}
          onTurn={(wheel, value) => choose(wheel.turn(newest.current, value))}
        />
      ) : (
        // In landscape, a phone's browser window is too low for a whole month.
        <ScrollView keyboardShouldPersistTaps="handled">
          <MonthPage
            month={month}
            onMonthChange={setMonth}
            chosen={chosen}
            onChoose={choose}
            withDays={hasOpened}
            {...limits}
          />
        </ScrollView>
      )}
      <Buttons>
        <Button.SecondaryLink title={t('common.cancel')} onPress={onCancel} />
        <Button.SecondaryLink title={t('common.confirm')} onPress={confirm} />
      </Buttons>
    </DialogCard>
  );
}
