import styled from 'styled-components/native';

/** Grows to the screen's height, so that a `Gap` can push the buttons to the bottom; a small screen scrolls. */
export const GrowingPage = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { flexGrow: 1, padding: theme.spacer },
  // Otherwise the first press on a sheet's Save would only close the soft keyboard.
  keyboardShouldPersistTaps: 'handled',
}))``;

export const Gap = styled.View`
  flex-grow: 1;
  min-height: ${({ theme }) => theme.spacer}px;
`;

/** One of several cards to choose from. Its padding makes up for the wider border, so that nothing moves. */
export const OptionCard = styled.Pressable.attrs({ role: 'radio' })<{ 'aria-checked': boolean }>`
  flex-direction: row;
  align-items: center;
  column-gap: 12px;
  padding: ${({ theme, 'aria-checked': isSelected }) => theme.spacer - (isSelected ? 2 : 1)}px;
  border: ${({ theme, 'aria-checked': isSelected }) =>
    isSelected
      ? `2px solid ${theme.colors.primaryBlue}`
      : `1px solid ${theme.colors.primaryBorder}`};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ theme, 'aria-checked': isSelected }) =>
    isSelected ? theme.colors.opal : theme.colors.primaryLight};
`;
