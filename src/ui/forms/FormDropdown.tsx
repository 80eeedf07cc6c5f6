import {
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type LayoutChangeEvent,
  Pressable,
  type PressableProps,
  type ScrollView,
  type StyleProp,
  type TextStyle,
  type View,
  type ViewStyle,
} from 'react-native';
import styled from 'styled-components/native';
import { moveAccessibilityFocus } from '@/platform/accessibilityFocus/accessibilityFocus';
import { onBackPress } from '@/platform/backPress/backPress';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { OverhangingList } from '@/platform/overhangingList/OverhangingList';
import { useStateWithRef } from '@/ui/hooks/useStateWithRef';
import { Icon } from '@/ui/icons/Icon';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { shadows } from '@/ui/theme/shadows';
import {
  errorAccessibility,
  FieldCell,
  type FieldState,
  fieldFrame,
  TitleText,
  titleTestID,
} from './formFieldParts';
import { RaiseLineContext, RevealPanelContext, Spacer } from './formLayout';

/** How a form drives a dropdown. */
export interface FormDropdownHandle<Item> {
  /** During `onSelectionChange`, this is still the previous item. */
  value: Item | null;
  setValue: (item: Item | null) => void;
  showError: (text: string | null) => void;
  close: () => void;
}

export interface FormDropdownProps<Item>
  extends Omit<PressableProps, 'children' | 'onPress' | 'onFocus'> {
  ref?: Ref<FormDropdownHandle<Item>>;
  data: readonly Item[];
  initialIndex?: number | null;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Relative width in a line with several fields: 6 next to 5 is a little more than half. */
  share?: number;
  /** Renders the field's content. */
  selectedElement: (item: Item | null) => ReactNode;
  /** Renders a row of the list. */
  renderItem: (item: Item, isSelected: boolean) => ReactNode;
  onSelectionChange?: (item: Item) => void;
  /** Called when the list opens. */
  onFocus?: () => void;
  disabled?: boolean;
  /** A field without a border, and a taller list that leaves out what is chosen. */
  meal?: boolean;
  dropdownContainerStyles?: StyleProp<ViewStyle>;
}

const StyledDropdownWrapper = styled.Pressable<FieldState & { $meal: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 48px;
  padding: ${({ theme }) => `${theme.spacer / 2}px ${theme.spacer}px`};
  ${(props) => !props.$meal && fieldFrame(props)}
  border-radius: 6px;
  background-color: ${colors.opal};
`;

const Arrow = styled(Icon).attrs({ accessible: false, color: colors.charcoal })<{
  $isOpen: boolean;
}>`
  margin-left: 8px;
  transform: rotate(${({ $isOpen }) => ($isOpen ? 180 : 0)}deg);
`;

const DropdownAbsoluteWrapper = styled.View<{ $meal: boolean }>`
  position: absolute;
  top: ${({ $meal }) => ($meal ? 200 : 78)}px;
  z-index: 5000;
  min-width: 100%;
  max-height: ${({ $meal }) => ($meal ? 210 : 150)}px;
  border: 1px solid ${({ theme }) => theme.colors.primaryBorder};
  border-radius: 6px;
  background-color: ${({ theme }) => theme.colors.primaryLight};
`;

const FlatListHolder = styled(OverhangingList).attrs({
  nestedScrollEnabled: true,
  keyboardShouldPersistTaps: 'handled',
})`
  width: 100%;
  border-radius: 6px;
`;

/** With `meal`, items are {label, value}. */
const itemValue = (item: unknown) => (item as { value?: unknown } | null)?.value;

export function FormDropdown<Item>({
  ref,
  data,
  initialIndex,
  title,
  titleStyle,
  share,
  selectedElement,
  renderItem,
  onSelectionChange,
  onFocus,
  disabled = false,
  meal = false,
  dropdownContainerStyles,
  ...rest
}: FormDropdownProps<Item>) {
  const [selected, setSelected, newest] = useStateWithRef<Item | null>(
    data[initialIndex ?? -1] ?? null,
  );
  const [isOpen, setIsOpen] = useState(false);
  const [error, setError] = useState<string | null>(null);
  const errorId = useId();
  const raiseLine = use(RaiseLineContext);
  const revealPanel = use(RevealPanelContext);
  const field = useRef<View>(null);
  const panel = useRef<View>(null);
  const list = useRef<ScrollView>(null);

  const closeList = useLatestHandler(() => {
    setIsOpen(false);
    // The focused row is removed with the list: move the focus back to the field.
    if (field.current) moveAccessibilityFocus(field.current);
  });

  useEffect(() => raiseLine(isOpen), [raiseLine, isOpen]);
  // The back button closes the open list. Otherwise it would leave the form, and the typed text would be lost.
  useEffect(() => (isOpen ? onBackPress(closeList) : undefined), [isOpen]);
  useEffect(() => (isOpen ? () => revealPanel(null) : undefined), [revealPanel, isOpen]);

  useImperativeHandle(ref, () => ({
    get value() {
      return newest.current;
    },
    setValue: setSelected,
    showError: setError,
    close: () => setIsOpen(false),
  }));

  const toggle = () => {
    if (!isOpen) onFocus?.();
    setIsOpen(!isOpen);
  };

  const select = (item: Item) => {
    closeList();
    setError(null);
    onSelectionChange?.(item);
    setSelected(item);
  };

  /** Keeps the row above the selected one visible, to show that the list doesn't begin here. */
  const scrollToRow = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    list.current?.scrollTo({ y: Math.max(0, layout.y - layout.height), animated: false });

  const items = meal ? data.filter((item) => itemValue(item) !== itemValue(selected)) : data;

  return (
    <FieldCell share={share} error={error} errorId={errorId} isRaised={isOpen}>
      {title ? (
        <TitleText
          $disabled={disabled}
          style={titleStyle}
          {...unspokenTestProps(titleTestID(title))}
        >
          {title}
        </TitleText>
      ) : null}
      <StyledDropdownWrapper
        ref={field}
        role="button"
        accessibilityLabel={selected === null ? title : undefined}
        aria-expanded={isOpen}
        {...errorAccessibility(error, errorId)}
        {...rest}
        disabled={disabled}
        onPress={toggle}
        $isError={error !== null}
        $isActive={isOpen}
        $isDisabled={disabled}
        $meal={meal}
      >
        {selectedElement(selected)}
        <Spacer />
        <Arrow
          name={meal ? 'Chevron-Down' : 'Triangle-Down'}
          size={meal ? 20 : 9}
          $isOpen={isOpen}
        />
      </StyledDropdownWrapper>
      {isOpen && (
        <DropdownAbsoluteWrapper
          ref={panel}
          $meal={meal}
          style={[shadows.near, dropdownContainerStyles]}
          onLayout={() => panel.current && revealPanel(panel.current)}
        >
          <FlatListHolder ref={list}>
            {items.map((item, place) => (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: the list doesn't change while it is open
                key={place}
                role="button"
                onPress={() => select(item)}
                onLayout={item === selected ? scrollToRow : undefined}
              >
                {renderItem(item, item === selected)}
              </Pressable>
            ))}
          </FlatListHolder>
        </DropdownAbsoluteWrapper>
      )}
    </FieldCell>
  );
}
