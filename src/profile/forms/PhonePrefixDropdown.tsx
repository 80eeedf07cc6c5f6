import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { countries, type PhoneCountry } from '@/profile/countries';
import { FormDropdown, type FormDropdownProps } from '@/ui/forms/FormDropdown';
import { fieldWidth } from '@/ui/forms/fieldWidth';
import {
  DropdownIcon,
  DropdownText,
  ExtendedHorizontalContainer,
  HorizontalContainer,
  SelectedDropdownText,
} from '@/ui/forms/formLayout';

const ChosenPrefix = styled(SelectedDropdownText)`
  margin-left: 6px;
`;

const Prefix = styled(DropdownText)`
  width: 40px;
  margin-right: 8px;
  text-align: right;
`;

/** The title also belongs to the number field beside the dropdown, and may extend over it. */
const titleStyle = { width: fieldWidth };
const listStyle = { width: 212 };

type PhonePrefixDropdownProps = Omit<
  FormDropdownProps<PhoneCountry>,
  'data' | 'selectedElement' | 'renderItem'
>;

/** The flag and the calling code before a phone number. */
export function PhonePrefixDropdown(props: PhonePrefixDropdownProps) {
  const { t } = i18nService.useTranslation();
  return (
    <FormDropdown<PhoneCountry>
      data={countries}
      accessibilityLabel={t('forms.accessibility.selectCountyCode')}
      titleStyle={titleStyle}
      dropdownContainerStyles={listStyle}
      selectedElement={(country) =>
        country && (
          <HorizontalContainer>
            <DropdownIcon flag={country.flag} />
            <ChosenPrefix $disabled={props.disabled ?? false}>{country.phonePrefix}</ChosenPrefix>
          </HorizontalContainer>
        )
      }
      renderItem={({ flag, phonePrefix, name }, isSelected) => (
        <ExtendedHorizontalContainer $isSelected={isSelected}>
          <DropdownIcon flag={flag} />
          <Prefix>{phonePrefix}</Prefix>
          <DropdownText numberOfLines={1}>{name}</DropdownText>
        </ExtendedHorizontalContainer>
      )}
      {...props}
    />
  );
}
