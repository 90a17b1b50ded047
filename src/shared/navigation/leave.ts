interface Left {
  isFocused(): boolean;
  goBack(): void;
}

/** For a dialog that takes its screen along. A second press, before both have gone, would leave the next screen, too. */
export function leave(navigation: Left): void {
  if (navigation.isFocused()) navigation.goBack();
}
