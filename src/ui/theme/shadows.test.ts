/*
 * Checks that `getShadow` returns the full set of shadow props on iOS and a bare `elevation` on
 * Android.
 */
import { shadows } from './shadows';

// Elevation is the radius divided by 8 and rounded up: 24 gives 3, 15 gives 2 and 0.5 still gives
// 1. The height plays no part in it.
test.each([
  {
    os: 'ios',
    height: -8,
    radius: 24,
    shadow: {
      shadowOffset: { width: 0, height: -8 },
      shadowRadius: 24,
      shadowOpacity: 0.12,
      shadowColor: '#5e51bc',
    },
  },
  { os: 'android', height: -8, radius: 24, shadow: { elevation: 3 } },
  { os: 'android', height: 20, radius: 15, shadow: { elevation: 2 } },
  { os: 'android', height: 1, radius: 0.5, shadow: { elevation: 1 } },
  { os: 'android', height: 0, radius: 0, shadow: { elevation: 0 } },
])('$os casts a shadow of radius $radius', ({ os, height, radius, shadow }) => {
  // Takes effect because `getShadow` asks for the system on each call. Presets such as
  // `shadows.near` were already computed at import.
  window.sessionStorage.setItem('operatingSystem', os);
  expect(shadows.getShadow(height, radius)).toEqual(shadow);
});
