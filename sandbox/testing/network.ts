// For tests of requests without a screen: the network answers the next ones in turn.

interface Sent {
  url: string;
  headers: Record<string, string>;
  body: string | FormData;
}

/**
 * Sets the replies to the next requests: texts are sent as they are, records as JSON. After the last reply the
 * connection is lost. Returns what was sent.
 */
export function answerNext(...replies: (object | string | Promise<object>)[]): Sent[] {
  const sent: Sent[] = [];
  global.fetch = jest.fn(async (address, request) => {
    sent.push({url: address, ...request});
    const reply = await replies.shift();
    if (reply === undefined) throw new Error('Network request failed');
    const {httpStatus = 200, ...body} = typeof reply === 'object' ? (reply as {httpStatus?: number}) : {};
    return {status: httpStatus, text: async () => (typeof reply === 'string' ? reply : JSON.stringify(body))};
  }) as unknown as typeof fetch;
  return sent;
}

/** For a test with an unreadable reply: keeps the warning for developers out of the test's output. */
export const expectUnreadable = () =>
  void jest.spyOn(console, 'warn').mockImplementationOnce(() => undefined);
