declare module 'des.js' {
  interface Cipher {
    /** The whole result for `bytes`, in ECB mode with PKCS #7 padding. */
    final(bytes: ArrayLike<number>): number[];
  }

  export const EDE: {create(options: {type: 'encrypt' | 'decrypt'; key: Uint8Array}): Cipher};
}
