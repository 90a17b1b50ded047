// The key material that the simulated hosts hand out for encrypted bodies.

/** The alphabet has one letter, so every body has the same key, and the bank needs no private key to read it. */
export const bodyKeys = {
  caCharsKey: 'k',
  caPublicKey:
    'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8AMIIBCgKCAQEAue9igzASmMTjLoxwPa5eKjV/iagdGtGtxognxOGTJBTin1mSDRVDsM7o' +
    '23PBhwn+Zw0FWoUyrsLlR7/W1ZzMg3Em05e6jIQPBJ8M8Cd+5T/zKkD1vsbpWSmioz+mCSkEgdXtcl+Z+35gJe/4UVaK5BrmJtuF' +
    'BgzMqgUJnNEUNp4ZQO//RjMEuBGXtYVPuw/XdUY+0WtLfdie1t0s8cUYU3GRgydk0QtpQ8y6TSQEe/0UkkVKY/EWVMaFO0Or9AsP' +
    'uFcnDku58O8yPDotO9mLK6lG9bt1MMHWe8ItnpTgbtru5rExB86uXPCt401VttXWwEdqIQh/KN/SEYVfBRMWiwIDAQAB',
};
