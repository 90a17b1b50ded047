// Pictures for the replies.

/** A PNG picture of a person, in Base64. */
export const portrait =
  'iVBORw0KGgoAAAANSUhEUgAAADAAAAAwAgMAAAAqbBEUAAAADFBMVEXb5PNDQl3ouY9Qj/SCePo4AAAAd0lEQVR42s3MwQmAMAyF4WLx4qUnl3AJV/Bg9nEUj5IpOlIHEJ6ojU2hgtCLOeWD/DHmH0OU9pZoetATzWUQqYiZWfbmxFKB7FuOgXkro2NejYpMFRwQZLcA4CPGE3sErlFXcuduhJRIBKhIwwp86u8P7xgF+1ccbzSqEJ0aKI0AAAAASUVORK5CYII=';

/** The address of a drawn picture that shows the given name. */
export const picture = (name: string) =>
  `https://assets.vantor.example/pictures/${encodeURIComponent(name)}.svg`;
