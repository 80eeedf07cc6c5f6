import { getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js';
import { type ComponentType, useState } from 'react';
import { ScrollView } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import styled from 'styled-components/native';
import { FlagHK } from '@/assets/drawings/FlagHK';
import { FlagSG } from '@/assets/drawings/FlagSG';
import { FlagUS } from '@/assets/drawings/FlagUS';
import { i18nService } from '@/core/i18n/i18nService';
import { Button } from '@/ui/buttons/Button';
import { countryList } from '@/ui/format/countries';
import { ListRow } from '@/ui/lists/ListRow';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useBackPress } from '@/ui/navigation/useBackPress';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { BottomSheetContainer } from '@/ui/overlays/BottomSheetContainer';
import { mediumFont } from '@/ui/text/Text';
import { SmallBodyText, TextH2 } from '@/ui/text/textVariants';
import { backdropColor, colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';

type Code = (typeof countryList)[number]['code'];

export interface CountryCodeModalParams {
  /** Called with the country that is tapped. The tap also closes the list. */
  onChangeCountry?: (code: string) => void;
  selectedCountry?: string;
  /** Puts the calling code before each name. */
  showPhone?: boolean;
  /**
   * Called with the chosen country when Next is pressed. `onConfirm` and `onCancel` have to close the list themselves.
   */
  onConfirm?: (code: string) => void;
  onCancel?: () => void;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Country Code Modal': CountryCodeModalParams | undefined;
  }
}

const countries = countryList.filter(({ code }) => isSupportedCountry(code));

const flags: Record<Code, ComponentType<SvgProps>> = { US: FlagUS, SG: FlagSG, HK: FlagHK };

const Body = styled.View`
  height: 280px;
  padding-top: 30px;
`;

const Title = styled(TextH2)`
  margin: 0 ${paddings.large}px ${paddings.large}px;
`;

const Country = styled.View<{ $isSelected: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  height: 40px;
  margin-right: 2px;
  padding: 0 ${paddings.large}px;
  background-color: ${({ $isSelected }) => ($isSelected ? colors.mist : colors.white)};
`;

const Answers = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: 20px;
  padding: 0 ${paddings.large}px 15px;
`;

export function CountryCodeModal({ route }: ScreenProps<'Country Code Modal'>) {
  const { onChangeCountry, selectedCountry, showPhone, onConfirm, onCancel } = route.params ?? {};
  const { t } = i18nService.useTranslation();
  const closeScreen = useCloseScreen();
  const [chosen, setChosen] = useState<string>(selectedCountry || countries[0]?.code || '');

  // Ignore the back press, which would close the sheet.
  useBackPress(() => {});

  const choose = (code: Code) => {
    if (!onChangeCountry) {
      setChosen(code);
      return;
    }
    onChangeCountry(code);
    closeScreen();
  };

  return (
    <BottomSheetContainer backgroundColor={backdropColor} borderRadius={10}>
      <Body>
        <Title role="heading" weight="medium">
          {t('common.hide')}
        </Title>
        <ScrollView role="radiogroup" testID="CCM1" keyboardShouldPersistTaps="handled">
          {countries.map(({ code }) => (
            <CountryRow
              key={code}
              code={code}
              isSelected={code === chosen}
              showPhone={showPhone}
              onPress={() => choose(code)}
            />
          ))}
        </ScrollView>
        {onConfirm && (
          <Answers>
            <Button.Ordinary
              title={t('common.cancel')}
              style={answerStyle}
              onPress={() => onCancel?.()}
            />
            <Button.OrdinaryBlack
              title={t('common.next')}
              style={answerStyle}
              disabled={!chosen}
              onPress={() => onConfirm(chosen)}
            />
          </Answers>
        )}
      </Body>
    </BottomSheetContainer>
  );
}

interface CountryRowProps {
  code: Code;
  isSelected: boolean;
  showPhone?: boolean;
  onPress: () => void;
}

function CountryRow({ code, isSelected, showPhone, onPress }: CountryRowProps) {
  const { t } = i18nService.useTranslation();
  const Flag = flags[code];
  const face = isSelected ? undefined : mediumFont;
  const callingCode = `+${getCountryCallingCode(code)}`;
  return (
    <ListRow
      alignToScreen
      noUnderline
      role="radio"
      aria-checked={isSelected}
      // With a list row's default delay, a quick press on Next could come before the choice.
      delayPress={0}
      onPress={onPress}
    >
      <Country $isSelected={isSelected}>
        <Flag />
        {showPhone && <SmallBodyText style={face}>{callingCode}</SmallBodyText>}
        <SmallBodyText style={face}>{t(`country.name.${code}`)}</SmallBodyText>
      </Country>
    </ListRow>
  );
}

const answerStyle = { minWidth: '30%', height: 48, paddingHorizontal: 8 } as const;
