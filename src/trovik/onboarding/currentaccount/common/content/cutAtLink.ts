export interface LinkMessage {
  startMsg: string;
  linkContent: string;
  endMsg: string;
  link: string;
}

/**
 * Cuts a text at its link, whose words the server puts between two marks. If a mark is missing, the text stays whole,
 * without a link.
 */
export function cutAtLink(text: string, [open, close]: '<>' | '{}' | '()', link: string): LinkMessage {
  const start = text.indexOf(open);
  const end = text.indexOf(close, start);
  if (start < 0 || end < 0) return {startMsg: text, linkContent: '', endMsg: '', link};
  return {
    startMsg: text.slice(0, start),
    linkContent: text.slice(start + 1, end),
    endMsg: text.slice(end + 1),
    link,
  };
}
