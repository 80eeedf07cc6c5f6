import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { countries, type PhoneCountry } from '@/profile/countries';
import { FormDropdown, type FormDropdownProps } from '@/ui/forms/FormDropdown';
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

const listStyle = { width: 200 };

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
