import type { Market } from './members';

export interface Street {
  name: string;
  city: string;
  /** The state's code, or the district in Hong Kong. */
  area: string;
  /** In Singapore its first three digits: the other three are the number of the house. */
  postalCode: string;
}

const street = (name: string, city: string, area: string, postalCode: string): Street => ({
  name,
  city,
  area,
  postalCode,
});

/** Every street that the address verification knows, spelt as the market's post wants it. */
export const streets: Record<Market, Street[]> = {
  US: [
    street('Main St', 'Austin', 'TX', '78701'),
    street('Congress Ave', 'Austin', 'TX', '78704'),
    street('Elm St', 'Dallas', 'TX', '75226'),
    street('Main St', 'Buffalo', 'NY', '14202'),
    street('Broadway', 'New York', 'NY', '10007'),
    street('Market St', 'San Francisco', 'CA', '94103'),
    street('Sunset Blvd', 'Los Angeles', 'CA', '90028'),
    street('Oak Ave', 'Tampa', 'FL', '33602'),
    street('Dexter Ave', 'Montgomery', 'AL', '36104'),
  ],
  SG: [
    street('Tiong Bahru Road', 'Singapore', '', '163'),
    street('Orchard Road', 'Singapore', '', '238'),
    street('Marine Parade Road', 'Singapore', '', '449'),
    street('Holland Avenue', 'Singapore', '', '271'),
  ],
  HK: [
    street('Hennessy Road', 'Hong Kong', 'Wan Chai', ''),
    street("Queen's Road Central", 'Hong Kong', 'Central and Western', ''),
    street("King's Road", 'Hong Kong', 'Eastern', ''),
    street('Nathan Road', 'Hong Kong', 'Yau Tsim Mong', ''),
  ],
};
