/** From the first sugar to the boiled syrup. */
export enum SyrupStep {
  Sugar,
  Water,
  Gas,
  Lighting,
  Boiling,
  GoingOut,
  Ready,
}
