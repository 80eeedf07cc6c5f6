export const PASSWORD = 'Kelvora-2024';

export const NO_COACH_ID = '5';

export type Market = 'US' | 'SG' | 'HK';

/** The account as the commerce back end shows it. */
export interface Account {
  userId: string;
  firstName: string;
  lastName: string;
  emailAddress: string;
  phoneNumber: string;
  marketCode: Market;
  isCoach: boolean;
  coachId: string;
  hasPurchasedKit: boolean;
  avatarUrl: string | null;
  birthDate: string | null;
  gender: string | null;
  rewardsBalance: number;
}

/** What a member has bought so far, as `shop/stories.ts` tells it. */
export type StoryName =
  'plain' | 'firstOrder' | 'longPause' | 'lapsed' | 'frequent' | 'everyStatus';

/** The settings that the tracker back end keeps. */
export interface TrackerUser {
  is_imperial: boolean;
  meal_notifications_enabled: boolean;
  tee: number | null;
  mswl: string;
  activity_level_id: number | null;
}

export interface Member {
  signIn: 'allowed' | 'locked' | 'unassigned';
  account: Account;
  trackerUser: TrackerUser;
  /** Decides which day is "today" when the member's history is made up. */
  timeZone: string;
  /** How long the member has been recording; 0 for one who has recorded nothing. */
  historyDays: number;
  body?: { heightCentimetres: number; startingKilos: number; kilos: number };
  membership?: 'active' | 'cancelled';
  /** The order history of a member who has bought a kit. */
  shopping?: StoryName;
}

/**
 * Returns for how many days a tracker makes up entries. For up to a year of history, it is no more than its screens
 * need. A longer history is for the benchmark, and is made up whole.
 */
export function madeUpDays({ historyDays }: Member, needed: number): number {
  return historyDays > 365 ? historyDays : Math.min(historyDays, needed);
}

const ana: Member = {
  signIn: 'allowed',
  account: {
    userId: '1000123',
    firstName: 'Ana',
    lastName: 'Lee',
    emailAddress: 'ana@example.com',
    phoneNumber: '1 (212) 555-0123',
    marketCode: 'US',
    isCoach: false,
    coachId: '2000456',
    hasPurchasedKit: true,
    avatarUrl: null,
    birthDate: '1985-04-12',
    gender: 'FEMALE',
    rewardsBalance: 25.5,
  },
  trackerUser: {
    is_imperial: true,
    meal_notifications_enabled: false,
    tee: 2150,
    mswl: 'No',
    activity_level_id: 2,
  },
  timeZone: 'America/New_York',
  historyDays: 365,
  body: { heightCentimetres: 168, startingKilos: 97, kilos: 82 },
  membership: 'active',
  shopping: 'frequent',
};

/** Returns a new member, unless `rest` says otherwise. Details such as the phone number are Ana's unless given. */
function newcomer(
  account: Partial<Account>,
  rest: Partial<Omit<Member, 'account' | 'trackerUser'>> = {},
): Member {
  return {
    signIn: 'allowed',
    account: {
      ...ana.account,
      hasPurchasedKit: false,
      birthDate: null,
      gender: null,
      rewardsBalance: 0,
      ...account,
    },
    trackerUser: {
      is_imperial: (account.marketCode ?? 'US') === 'US',
      meal_notifications_enabled: false,
      tee: null,
      mswl: '',
      activity_level_id: null,
    },
    timeZone: ana.timeZone,
    historyDays: 0,
    ...rest,
  };
}

/** Returns a member for trying out orders and the membership. She has no tracker history. */
function shopper(
  userId: string,
  firstName: string,
  shopping: Member['shopping'],
  membership?: Member['membership'],
): Member {
  const emailAddress = `${firstName.toLowerCase()}@example.com`;
  return newcomer(
    { userId, firstName, lastName: 'Miller', emailAddress, hasPurchasedKit: true },
    { membership, shopping },
  );
}

export function startingMembers(): Member[] {
  return [
    structuredClone(ana),
    newcomer({
      userId: '1000201',
      firstName: 'Noah',
      lastName: 'Brooks',
      emailAddress: 'new@example.com',
      phoneNumber: '1 (415) 555-0162',
    }),
    newcomer(
      {
        userId: '1000302',
        firstName: 'Mei',
        lastName: 'Tan',
        emailAddress: 'mei@example.com',
        phoneNumber: '65 8123 4567',
        marketCode: 'SG',
        hasPurchasedKit: true,
        birthDate: '1991-09-03',
        gender: 'FEMALE',
      },
      {
        timeZone: 'Asia/Singapore',
        historyDays: 90,
        body: { heightCentimetres: 160, startingKilos: 68, kilos: 62.5 },
        membership: 'cancelled',
      },
    ),
    newcomer(
      {
        userId: '1000403',
        firstName: 'Ho',
        lastName: 'Wong',
        emailAddress: 'ho@example.com',
        phoneNumber: '852 5123 4567',
        marketCode: 'HK',
        birthDate: '1978-12-21',
        gender: 'MALE',
      },
      {
        timeZone: 'Asia/Hong_Kong',
        historyDays: 14,
        body: { heightCentimetres: 175, startingKilos: 88, kilos: 87 },
      },
    ),
    newcomer(
      {
        userId: '1000706',
        firstName: 'Yan',
        lastName: 'Chan',
        emailAddress: 'yan@example.com',
        phoneNumber: '852 6123 4567',
        marketCode: 'HK',
        coachId: NO_COACH_ID,
        hasPurchasedKit: true,
        birthDate: '1988-06-17',
        gender: 'FEMALE',
      },
      {
        timeZone: 'Asia/Hong_Kong',
        historyDays: 200,
        body: { heightCentimetres: 163, startingKilos: 74, kilos: 66 },
        membership: 'active',
      },
    ),
    newcomer(
      {
        userId: '1000504',
        firstName: 'Lena',
        lastName: 'Ortiz',
        emailAddress: 'locked@example.com',
      },
      { signIn: 'locked' },
    ),
    newcomer(
      {
        userId: '1000605',
        firstName: 'Uma',
        lastName: 'Shah',
        emailAddress: 'unassigned@example.com',
      },
      { signIn: 'unassigned' },
    ),
    shopper('1001001', 'Fay', 'firstOrder', 'active'),
    shopper('1001002', 'Pia', 'longPause', 'active'),
    shopper('1001003', 'Liv', 'lapsed', 'cancelled'),
    shopper('1001004', 'Eve', 'everyStatus'),
  ];
}
