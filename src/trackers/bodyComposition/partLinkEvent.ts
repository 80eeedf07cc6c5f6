import {
  type BodyCompositionModel,
  getBodyCompositionTealiumName,
  getBodyCompositionTealiumScreen,
} from './parts';

/** Returns the properties of the "navigation_click" event for a link to a part's page. */
export function getPartLinkEvent(screenName: string, part: BodyCompositionModel) {
  return {
    screen_name: screenName,
    target_location: getBodyCompositionTealiumScreen(part),
    navigation_text: getBodyCompositionTealiumName(part),
    navigation_click_type: 'navigation_link',
  };
}
