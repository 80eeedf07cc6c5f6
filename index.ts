// On a phone the gestures have to be ready before the first component.
import '@/platform/gestureRoot/GestureRoot';
import { registerRootComponent } from 'expo';
import { App } from '@/app/shell/App';

registerRootComponent(App);
