export const LEG_MS = 500;

/** How far the background of the card at this place moves when it is pressed. */
export const wayOf = (index: number) =>
  index === 0 ? { x: 0, y: -40 } : index < 5 ? { x: 5, y: -15 } : { x: 0, y: 0 };
