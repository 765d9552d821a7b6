/** Sets the thousands of a number's text apart; what follows the point stays as it is. */
export const groupThousands = (text: string) =>
  text.replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));
