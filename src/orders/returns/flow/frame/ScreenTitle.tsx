import { type ComponentProps, type ComponentType, type Ref, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import styled from 'styled-components/native';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';

type TitleProps = ComponentProps<typeof HeaderTitle>;

/** Takes the room that the controls beside it leave. `HeaderTitle` passes a `ref` on, but its type lacks it. */
const Title = styled(HeaderTitle).attrs({ lineHeight: 'small' })`
  flex: 1;
` as ComponentType<TitleProps & { ref: Ref<HostInstance> }>;

/** Takes the screen reader's focus when the screen opens: the button that opened it is covered then. */
export function ScreenTitle(props: TitleProps) {
  const title = useRef<HostInstance>(null);
  const { setAccessibilityFocus } = useBaseViewSetup();
  useEffect(() => setAccessibilityFocus(title), [setAccessibilityFocus]);
  return <Title ref={title} {...props} />;
}
