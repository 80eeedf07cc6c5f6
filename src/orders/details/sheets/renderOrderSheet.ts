import type { Store } from '@reduxjs/toolkit';
import { act, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { FETCH_ORDER_DETAILS } from '@/app/member/profile/actions';
import { pass } from '@/ui/fakeClock';
import { innerStack, renderScreens } from '@/ui/navigation/renderScreens';
import { structuredScreens } from '@/ui/navigation/structuredScreens';

const { orderDetails } = structuredScreens.main;
const Empty = () => null;

/** The request with which a sheet loads its order again. */
export const RELOAD = 'GET user/order/70';

interface Sheet {
  name: string;
  component: ComponentType<never>;
  /** The sheet's steps that a QA build opens as full screens. */
  qaScreens: Record<string, ComponentType<never>>;
}

/** For tests: opens the sheet over order 70, in navigators like the app's. */
export async function renderOrderSheet({ name, component, qaScreens }: Sheet, store: Store) {
  const order = innerStack({ [orderDetails.main]: Empty, [name]: component });
  const Main = innerStack({ [orderDetails.root]: order, ...qaScreens });
  store.dispatch(FETCH_ORDER_DETAILS.COMPLETED({ orderNumber: '70' }));
  const navigation = renderScreens({ Main, Link: Empty }, store);
  act(() => navigation.navigate(name));
  await pass();
  return { navigation, shown: () => navigation.getCurrentRoute()?.name };
}

/** Returns the button in the top step: the steps beneath it stay rendered. */
export const stepButton = (name: string) =>
  screen.getAllByRole('button', { name }).at(-1) as HTMLElement;
