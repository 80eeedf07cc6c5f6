import {
  type BodyCompositionModel,
  getBodyCompositionTealiumName,
  getBodyCompositionTealiumScreen,
} from './parts';

/** What "navigation_click" says of a link to a part's page. */
export function getPartLinkEvent(screenName: string, part: BodyCompositionModel) {
  return {
    screen_name: screenName,
    target_location: getBodyCompositionTealiumScreen(part),
    navigation_text: getBodyCompositionTealiumName(part),
    navigation_click_type: 'navigation_link',
  };
}
