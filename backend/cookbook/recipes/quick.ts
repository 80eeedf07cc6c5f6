import type { Recipe } from '../Recipe';

/** On the table in 15 minutes or less. */
export const QUICK_RECIPES: Recipe[] = [
  {
    id: 503,
    cuisine: 'mediterranean',
    dish: 'salad',
    minutes: 15,
    servings: 2,
    amounts: {
      chicken: 12,
      lettuce: 2,
      cucumber: 1,
      tomatoes: 1,
      feta: 2,
      olives: 4,
      oil: 1,
      oregano: 1,
    },
    en: [
      'Greek Chicken Salad',
      'Rub the chicken with the oregano and sear it for 5 minutes a side.',
      'Toss the vegetables and olives with the oil.',
      'Slice the chicken over the salad and crumble on the feta.',
    ],
    es: [
      'Ensalada griega con pollo',
      'Frote el pollo con el orégano y dórelo 5 minutos por lado.',
      'Mezcle las verduras y las aceitunas con el aceite.',
      'Corte el pollo sobre la ensalada y desmorone el feta encima.',
    ],
  },
  {
    id: 504,
    cuisine: 'italian',
    dish: 'skillet',
    minutes: 15,
    servings: 2,
    amounts: { shrimp: 16, zoodles: 3, butter: 2, garlic: 3, lemon: 1, parsley: 2 },
    en: [
      'Garlic Shrimp Zoodles',
      'Melt the butter and soften the garlic in it.',
      'Add the shrimp and cook until pink, about 3 minutes.',
      'Toss in the noodles for a minute, then the lemon juice and parsley.',
    ],
    es: [
      'Camarones al ajillo con calabacín',
      'Derrita la mantequilla y ablande el ajo en ella.',
      'Añada los camarones y cocínelos unos 3 minutos, hasta que estén rosados.',
      'Saltee los fideos un minuto y agregue el limón y el perejil.',
    ],
  },
  {
    id: 510,
    cuisine: 'mexican',
    dish: 'wraps',
    minutes: 15,
    servings: 4,
    amounts: { turkey: 24, lettuce: 6, tomatoes: 2, cheddar: 2, cumin: 2, lime: 1, cilantro: 4 },
    en: [
      'Turkey Taco Boats',
      'Brown the turkey with the cumin and a pinch of salt.',
      'Spoon it into the lettuce leaves.',
      'Top with the tomatoes, cheddar, cilantro and lime juice.',
    ],
    es: [
      'Barquitos de taco de pavo',
      'Dore el pavo con el comino y una pizca de sal.',
      'Repártalo en las hojas de lechuga.',
      'Cubra con los tomates, el queso, el cilantro y la lima.',
    ],
  },
];
