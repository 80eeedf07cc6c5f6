import { type ReactNode, useState } from 'react';
import { type PressableProps, ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { isIos } from '@/core/configuration/operatingSystem';
import { DialogCard, DialogModal } from '@/ui/sheets/DialogModal';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Pressable } from '@/ui/touch/Pressable';
import { WheelSheet } from './WheelSheet';
import type { WheelItem } from './wheelOptions';

interface SelectPickerProps extends Omit<PressableProps, 'children' | 'onPress'> {
  /** Above the choices. */
  title: string;
  items: readonly WheelItem[];
  value: number;
  /** Also called when the current value is chosen again. */
  onSelect: (value: number) => void;
  /** What the field shows. */
  children: ReactNode;
}

const Title = styled(Text)`
  margin: 0 12px 8px;
`;

const Choice = styled(Pressable)<{ $isChosen: boolean }>`
  padding: 12px;
  border-radius: ${Radius.s}px;
  background-color: ${({ $isChosen }) => ($isChosen ? colors.light20 : colors.transparent)};
`;

/** A field for one of several values: on iOS a wheel with Save, on Android a list in which a tap is the choice. */
export function SelectPicker({ title, items, value, onSelect, ...field }: SelectPickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  const select = (chosen: number) => {
    close();
    onSelect(chosen);
  };

  return (
    <>
      <Pressable role="button" aria-expanded={isOpen} {...field} onPress={() => setIsOpen(true)} />
      {isIos() ? (
        <WheelSheet
          visible={isOpen}
          title={title}
          wheels={[{ name: 'value', items }]}
          values={{ value }}
          onSave={(saved) => select(saved.value)}
          onClose={close}
        />
      ) : (
        <DialogModal visible={isOpen} onClose={close}>
          <DialogCard>
            <Title role="heading">{title}</Title>
            <ScrollView role="radiogroup" aria-label={title}>
              {items.map((item) => (
                <Choice
                  key={item.value}
                  role="radio"
                  aria-checked={item.value === value}
                  onPress={() => select(item.value)}
                  $isChosen={item.value === value}
                >
                  <Text weight={item.value === value ? 'semiBold' : 'regular'}>{item.title}</Text>
                </Choice>
              ))}
            </ScrollView>
          </DialogCard>
        </DialogModal>
      )}
    </>
  );
}
