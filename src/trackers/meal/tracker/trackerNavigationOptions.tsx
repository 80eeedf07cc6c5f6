/*
 * Builds the stack header options for the meal tracker and its resources screen. Both builders
 * spread `backHeader` first, so the keys they add afterwards take precedence over its own. The
 * tracker's header puts an icon beside the title and two buttons on the right, which lead to the
 * resources and to the meal settings.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import styled from 'styled-components/native';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { SettingsButton } from '@/trackers/settings/SettingsButton';
import { TileHeaderRow, TileIcon } from '@/trackers/tile/tileParts';
import { IconButton } from '@/ui/buttons/IconButton';
import { backHeader, type StackScreen } from '@/ui/headers/backHeader';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { Icon } from '@/ui/icons/Icon';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/**
 * Shrinks within its row, so that a long title gives way to the icon instead of running past its
 * container.
 */
const Title = styled(HeaderTitle).attrs({ size: 'large', lineHeight: 'regular', numberOfLines: 2 })`
  flex-shrink: 1;
`;

const Buttons = styled.View`
  flex-direction: row;
  column-gap: 20px;
`;

/**
 * A component of its own, because `headerRight` is a plain render callback and the hooks below
 * need a component to run in.
 */
function HeaderButtons() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();

  const onMealResourcesPress = () => navigate(screens.ResourcesScreen);
  // Unlike the resources button, this one reports the press to analytics before it navigates.
  const onMealSettingsPress = () => {
    tealium.trackEvent(
      'CTA_Click',
      withMembership({
        cta_text: 'meal-settings',
        cta_type: 'button',
        screen_name: screens.MealTracker,
        target_location: 'meal_tracker_settings_screen',
      }),
    );
    navigate(screens.MealSettings);
  };

  return (
    <Buttons>
      <IconButton
        accessibilityLabel={t('trackers.meal.resources.resourcesTitle')}
        hitSlopSize={8}
        onPress={withSingleTap(onMealResourcesPress)}
        {...accessibilityProps(testIDs.additionalResourcesButton)}
      >
        <Icon name="ProgramGuides" color={colors.blackMineShaft} />
      </IconButton>
      <SettingsButton
        label={t('trackers.meal.settings')}
        testID={testIDs.trackerSettingsButton}
        onPress={onMealSettingsPress}
      />
    </Buttons>
  );
}

export function mealTrackerNavigationOptions(screen: StackScreen): StackNavigationOptions {
  // Translated through the service, not the hook, because this is a plain function: the text is in
  // the language set when the options are built.
  const title = i18nService.t('trackers.meal.mealTracking');
  // The title's container takes the free width, while that of the buttons stays as wide as its
  // content.
  return {
    ...backHeader(screen, title),
    headerTitleAlign: 'left',
    headerTitleContainerStyle: { flex: 1, marginStart: 4 },
    headerRightContainerStyle: { flexGrow: 0, flexBasis: 'auto' },
    headerTitle: () => (
      <TileHeaderRow>
        <TileIcon habit="meal" />
        <Title title={title} />
      </TileHeaderRow>
    ),
    headerRight: () => <HeaderButtons />,
  };
}

export function resourcesScreenNavigationOptions(screen: StackScreen): StackNavigationOptions {
  return {
    ...backHeader(screen, i18nService.t('trackers.meal.resources.resourcesTitle')),
    animation: 'slide_from_right',
  };
}
