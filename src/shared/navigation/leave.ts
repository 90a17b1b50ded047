interface Left {
  isFocused(): boolean;
  goBack(): void;
}

/** For a screen's own way back. A second press that comes before the screen has gone would leave the next one, too. */
export function leave(navigation: Left): void {
  if (navigation.isFocused()) navigation.goBack();
}
