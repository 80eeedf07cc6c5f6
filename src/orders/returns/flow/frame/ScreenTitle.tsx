import { type ComponentProps, type ComponentType, type Ref, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import styled from 'styled-components/native';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';

type TitleProps = ComponentProps<typeof HeaderTitle>;

/** Takes the room that the controls beside it leave. Its own type doesn't say that it hands a `ref` on. */
const Title = styled(HeaderTitle).attrs({ lineHeight: 'small' })`
  flex: 1;
` as ComponentType<TitleProps & { ref: Ref<HostInstance> }>;

/** A screen reader goes on from here, since what was pressed to open the screen is covered. */
export function ScreenTitle(props: TitleProps) {
  const title = useRef<HostInstance>(null);
  const { setAccessibilityFocus } = useBaseViewSetup();
  const readTitle = useLatestHandler(() => setAccessibilityFocus(title));
  useEffect(() => readTitle(), []);
  return <Title ref={title} {...props} />;
}
