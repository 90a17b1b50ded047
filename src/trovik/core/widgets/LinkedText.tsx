import {openLink} from '@/device/links';
import {Span, Txt, type TxtProps} from '@/shared/ui/Txt';

/** A web address, without a full stop or bracket behind it. The Hindi full stop "।" also ends it. */
const ADDRESS = /((?:https?:\/\/|www\.)[^\s।]*[^\s।.,;:!?)\]"'])/i;

/** A text whose web addresses can be tapped. */
export const LinkedText = ({children, ...text}: TxtProps & {children: string}) => (
  <Txt {...text}>
    {children.split(ADDRESS).map((part, index) => {
      const isAddress = index % 2 === 1;
      if (!isAddress) return part;
      const url = /^www\./i.test(part) ? `https://${part}` : part;
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text keep their order
        <Span key={index} accessibilityRole="link" onPress={() => openLink(url)} size={16} color="#2980b9">
          {part}
        </Span>
      );
    })}
  </Txt>
);
