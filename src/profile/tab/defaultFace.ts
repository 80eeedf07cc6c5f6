export const COLUMNS = 6;
export const ROWS = 4;
const ROTATIONS = 4;
const TOTAL_COMBINATIONS = COLUMNS * ROWS * ROTATIONS;

/** A prime number, so that every letter of the key influences the face. */
const SEED_LIMIT = 1_000_003;

/** Returns the face's place in the image of all faces, and its rotation. One key always gets the same face. */
export function defaultFace(key: string) {
  const seed = [...key].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % SEED_LIMIT, 0);
  const index = seed % TOTAL_COMBINATIONS;
  const face = Math.floor(index / ROTATIONS);
  return {
    column: face % COLUMNS,
    row: Math.floor(face / COLUMNS),
    degrees: (index % ROTATIONS) * (360 / ROTATIONS),
  };
}
