/** The back end names the levels; their multipliers are known only here. */
const activityTealiumTypes = [
  { id: 1, multiplier: 1.2, name: 'sedentary' },
  { id: 2, multiplier: 1.375, name: 'slightly_active' },
  { id: 3, multiplier: 1.55, name: 'moderately_active' },
  { id: 4, multiplier: 1.725, name: 'very_active' },
  { id: 5, multiplier: 1.9, name: 'extremely_active' },
];

const levelOf = (id: number | undefined) => activityTealiumTypes.find((level) => level.id === id);

export const getActivityMultiplier = (id: number | undefined) => levelOf(id)?.multiplier;

export const getActivityTealiumType = (id: number | undefined) => levelOf(id)?.name;
