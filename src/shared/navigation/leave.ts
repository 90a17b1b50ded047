interface ScreenNavigation {
  isFocused(): boolean;
  goBack(): void;
}

/** For a dialog that also closes its screen. A second press, while both are closing, must not close the next screen. */
export function leave(navigation: ScreenNavigation): void {
  if (navigation.isFocused()) navigation.goBack();
}
