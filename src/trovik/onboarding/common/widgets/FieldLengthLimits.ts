/** The most characters that the services take in a field. */
export const FieldLengthLimits = {
  MAX_200: 200,
  MAX_125: 125,
  MAX_35: 35,
  MAX_LENGTH_ADDRESS: 35,
  MAX_LENGTH_NOMINEE_NAME: 100,
  MAX_LENGTH_NAME: 40,
  MAX_20: 20,
  MAX_11: 11,
} as const;
