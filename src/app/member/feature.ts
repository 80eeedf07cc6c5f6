import { type ProfileSlice, profileReducer } from '@/app/member/profile/reducer';
import { type EnvironmentSlice, environmentReducer } from '@/app/member/remoteConfig/reducer';
import type { Feature } from '@/core/store/feature';

/** What is read before anybody is signed in. The rest is in `memberSettingsFeature`. */
export const memberFeature: Feature<ProfileSlice & EnvironmentSlice> = {
  slices: { profile: profileReducer, environment: environmentReducer },
  listeners: [],
};
