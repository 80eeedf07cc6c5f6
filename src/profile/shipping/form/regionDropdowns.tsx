import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getRemoteConfigStates } from '@/app/member/remoteConfig/selectors';
import type { State } from '@/core/configuration/states';
import { i18nService } from '@/core/i18n/i18nService';
import type { DistrictEntry } from '@/profile/shipping/districts/api';
import { getDistricts } from '@/profile/shipping/districts/selectors';
import { compareTexts } from '@/ui/format/texts';
import { FormDropdown, type FormDropdownProps } from '@/ui/forms/FormDropdown';
import {
  DropdownText,
  ExtendedHorizontalContainer,
  SelectedDropdownText,
} from '@/ui/forms/formLayout';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { screenWidth } from '@/ui/theme/screenMetrics';
import { styledTheme } from '@/ui/theme/styledTheme';

const StateCode = styled(DropdownText)`
  width: 30px;
`;

/** Wider than its field, so it opens toward the middle of the form. */
const stateListStyle = { right: 0, width: Math.min(296, screenWidth - 2 * styledTheme.spacer) };

interface ChosenCodeProps {
  /** The dropdown's title. */
  title: string;
  code: string;
  isDisabled: boolean;
}

/** The field has room for the code only. Its accessibility label also contains the dropdown's title. */
function ChosenCode({ title, code, isDisabled }: ChosenCodeProps) {
  return (
    <SelectedDropdownText $disabled={isDisabled} aria-label={`${title}, ${code}`}>
      {code}
    </SelectedDropdownText>
  );
}

type RegionDropdownProps<Region> = Pick<
  FormDropdownProps<Region>,
  'ref' | 'share' | 'onFocus' | 'onSelectionChange'
> & { disabled: boolean };

interface StateDropdownProps extends RegionDropdownProps<State> {
  /** The `stateProvince` that is selected at first. */
  initialCode?: string;
}

/** The list in the remote config isn't sorted by name: Arizona comes before Alabama. */
const byName = (one: State, other: State) => compareTexts(one.value, other.value);

export function StateDropdown({ initialCode, ...rest }: StateDropdownProps) {
  const { t } = i18nService.useTranslation();
  const states = [...(useSelector(getRemoteConfigStates) ?? [])].sort(byName);
  const title = t('forms.fieldName.state');
  return (
    <FormDropdown<State>
      title={title}
      data={states}
      initialIndex={states.findIndex(({ label }) => label === initialCode)}
      dropdownContainerStyles={stateListStyle}
      selectedElement={(state) =>
        state && <ChosenCode title={title} code={state.label} isDisabled={rest.disabled} />
      }
      renderItem={({ label, value }, isSelected) => (
        <ExtendedHorizontalContainer $isSelected={isSelected}>
          <StateCode>{label}</StateCode>
          <DropdownText numberOfLines={1}>{value}</DropdownText>
        </ExtendedHorizontalContainer>
      )}
      {...unspokenTestProps(testIDs.shippingState)}
      {...rest}
    />
  );
}

interface DistrictDropdownProps extends RegionDropdownProps<DistrictEntry> {
  /** The `districtCounty` that is selected at first. It can be a name or a code. */
  initialDistrict?: string;
}

export function DistrictDropdown({ initialDistrict, ...rest }: DistrictDropdownProps) {
  const { t } = i18nService.useTranslation();
  const districts = useSelector(getDistricts).filter(({ code }) => code);
  const initialIndex = districts.findIndex(
    ({ name, code }) => name === initialDistrict || code === initialDistrict,
  );
  const title = t('forms.fieldName.district');
  return (
    <FormDropdown<DistrictEntry>
      // Remount if the districts load after the form has opened: only then can the address's district be selected.
      key={initialIndex}
      title={title}
      data={districts}
      initialIndex={initialIndex}
      selectedElement={(district) =>
        district && <ChosenCode title={title} code={district.code} isDisabled={rest.disabled} />
      }
      renderItem={({ name }, isSelected) => (
        <ExtendedHorizontalContainer $isSelected={isSelected}>
          <DropdownText>{name}</DropdownText>
        </ExtendedHorizontalContainer>
      )}
      {...unspokenTestProps(testIDs.shippingDistrict)}
      {...rest}
    />
  );
}
