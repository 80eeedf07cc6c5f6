import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, Text, View } from 'react-native';
import { FormDropdown } from '@/ui/forms/FormDropdown';
import { FormTextInput } from '@/ui/forms/FormTextInput';
import { FormContainer, FormLineContainer } from '@/ui/forms/formLayout';
import { phoneViews } from './phoneViews';
import { renderWithProviders } from './renderWithProviders';

const panel = { left: 240, top: 90, width: 120, height: 150 };

// A touch goes to the frontmost view whose bounds contain it. The open list lies outside its parents' bounds:
// without a cover, a field beneath it would get the touch.
test('an open list lies on no text field, which would bring up its keyboard and keep the list from scrolling', () => {
  Object.assign(View.prototype, {
    measureLayout(_content: View, onMeasured: (...place: number[]) => void) {
      onMeasured(panel.left, panel.top, panel.width, panel.height);
    },
  });
  renderWithProviders(
    <FormContainer>
      <FormLineContainer>
        <FormDropdown
          testID="states"
          data={['Ohio', 'Utah']}
          selectedElement={(state) => <Text>{state}</Text>}
          renderItem={(state) => <Text>{state}</Text>}
        />
      </FormLineContainer>
      <FormLineContainer>
        <FormTextInput testID="phone" />
      </FormLineContainer>
    </FormContainer>,
  );
  const findCover = () =>
    phoneViews().findIndex(({ props }) => StyleSheet.flatten(props.style)?.left === panel.left);

  fireEvent.press(screen.getByTestId('states'));
  fireEvent(screen.getByText('Utah'), 'layout', { nativeEvent: { layout: panel } });

  expect(phoneViews()[findCover()]).toHaveStyle({ position: 'absolute', ...panel });
  expect(findCover()).toBeGreaterThan(phoneViews().indexOf(screen.getByTestId('phone')));

  fireEvent.press(screen.getByText('Utah'));
  expect(findCover()).toBe(-1);
});
