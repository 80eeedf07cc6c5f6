/** The member's sex as screens and selectors know it. */
export enum Sex {
  preferNotToSay,
  male,
  female,
}

interface Words {
  sex: Sex;
  /** In the account that the commerce back end keeps. */
  title: string;
  /** In analytics events. */
  analytics: string;
}

const vocabulary: readonly Words[] = [
  { sex: Sex.male, title: 'MALE', analytics: 'male' },
  { sex: Sex.female, title: 'FEMALE', analytics: 'female' },
  { sex: Sex.preferNotToSay, title: 'PREFERNOTTOSAY', analytics: 'prefer not to say' },
];

export function getSexType(sex: Sex | undefined): string | undefined {
  return vocabulary.find((words) => words.sex === sex)?.title;
}

export function getSexNumber(title: string | undefined): Sex | undefined {
  return vocabulary.find((words) => words.title === title)?.sex;
}

export function getSexTealiumType(sex: Sex | undefined): string | undefined {
  return vocabulary.find((words) => words.sex === sex)?.analytics;
}
