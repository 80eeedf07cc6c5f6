import { act, renderHook } from '@testing-library/react';
import { fakeStore } from '@/core/store/fakeStore';
import { inApp } from '@/ui/renderWithProviders';
import { formReducer } from './formReducer';
import { useForm } from './useForm';

test('what is typed in one form stays while another of the same name is filled in over it', () => {
  const { store } = fakeStore({ slices: { form: formReducer } });
  const wrapper = inApp(store);
  const note = renderHook(() => useForm('edit_entry'), { wrapper }).result;
  act(() => note.current.change({ note: 'Half a thought' }));

  const meal = renderHook(() => useForm('edit_entry'), { wrapper });
  expect(meal.result.current.isUntouched).toBe(true);
  act(() => meal.result.current.change({ note: 'Soup' }));
  expect(meal.result.current.values).toEqual({ note: 'Soup' });
  meal.unmount();
  expect(note.current.values).toEqual({ note: 'Half a thought' });
});
