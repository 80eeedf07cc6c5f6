/**
 * Holds the states and territories for an address in two lists of the same shape: a fixed one, and
 * one that remote configuration fills while the app runs. In an entry the label is the two-letter
 * code and the value is the full name, so code that wants the name has to read the value. The
 * second list starts empty and lives only in memory, so it is empty again after a restart.
 */
export interface State {
  /** "AZ" */
  label: string;
  /** "Arizona" */
  value: string;
}

/** Spelt as the back ends have them stored. They stand in when remote configuration brings no list. */
export const mockStates: readonly State[] = [
  { label: 'AZ', value: 'Arizona' },
  { label: 'AA', value: 'Armed Forces - americas' },
  { label: 'AE', value: 'Armed Forces - europe' },
  { label: 'AP', value: 'Armed Forces - pacific' },
  { label: 'AL', value: 'Alabama' },
  { label: 'AK', value: 'Alaska' },
  { label: 'AS', value: 'American Samoa' },
  { label: 'AR', value: 'Arkansas' },
  { label: 'CA', value: 'California' },
  { label: 'CO', value: 'Colorado' },
  { label: 'CT', value: 'Connecticut' },
  { label: 'DE', value: 'Delaware' },
  { label: 'DC', value: 'District of Columbia' },
  { label: 'FM', value: 'Federated State of Micronesia' },
  { label: 'FL', value: 'Florida' },
  { label: 'GA', value: 'Georgia' },
  { label: 'GU', value: 'Guam' },
  { label: 'HI', value: 'Hawaii' },
  { label: 'ID', value: 'Idaho' },
  { label: 'IL', value: 'Illinois' },
  { label: 'IN', value: 'Indiana' },
  { label: 'IA', value: 'Iowa' },
  { label: 'KS', value: 'Kansas' },
  { label: 'KY', value: 'Kentucky' },
  { label: 'LA', value: 'Louisiana' },
  { label: 'ME', value: 'Maine' },
  { label: 'MH', value: 'Marshall Islands' },
  { label: 'MD', value: 'Maryland' },
  { label: 'MA', value: 'Massachusetts' },
  { label: 'MI', value: 'Michigan' },
  { label: 'MN', value: 'Minnesota' },
  { label: 'MS', value: 'Mississippi' },
  { label: 'MO', value: 'Missouri' },
  { label: 'MT', value: 'Montana' },
  { label: 'NE', value: 'Nebraska' },
  { label: 'NV', value: 'Nevada' },
  { label: 'NH', value: 'New Hampshire' },
  { label: 'NJ', value: 'New Jersey' },
  { label: 'NM', value: 'New Mexico' },
  { label: 'NY', value: 'New York' },
  { label: 'NC', value: 'North Carolina' },
  { label: 'ND', value: 'North Dakota' },
  { label: 'MP', value: 'Northen Mariana Islands' },
  { label: 'OH', value: 'Ohio' },
  { label: 'OK', value: 'Oklahoma' },
  { label: 'OR', value: 'Oregon' },
  { label: 'PW', value: 'Palau' },
  { label: 'PA', value: 'Pennsylvania' },
  { label: 'PR', value: 'Puerto Rico' },
  { label: 'RI', value: 'Rhode Island' },
  { label: 'SC', value: 'South Carolina' },
  { label: 'SD', value: 'South Dakota' },
  { label: 'TN', value: 'Tennessee' },
  { label: 'TX', value: 'Texas' },
  { label: 'UT', value: 'Utah' },
  { label: 'VT', value: 'Vermont' },
  { label: 'VA', value: 'Virginia' },
  { label: 'VI', value: 'Virgin Islands' },
  { label: 'WA', value: 'Washington' },
  { label: 'WV', value: 'West Virginia' },
  { label: 'WI', value: 'Wisconsin' },
  { label: 'WY', value: 'Wyoming' },
];

/** The list of this run's last successful fetch of remote configuration. */
export const remoteConfigStates: State[] = [];

/**
 * Replaces the whole list instead of adding to it, so a second call leaves no duplicates, and an
 * empty argument empties it.
 */
export function setRemoteConfigStates(states: readonly State[]): void {
  // The array is changed in place because other modules import this same array: they see the new
  // entries without importing again. Nothing tells them of the change, though, so a reader has to
  // look at the list after the fetch, and a copy made earlier stays as it was.
  remoteConfigStates.splice(0, remoteConfigStates.length, ...states);
}
