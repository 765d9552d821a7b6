import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View, type TextProps, type TextStyle } from 'react-native';

import { useCalm } from '@/hooks/useCalm';
import { openUrl } from '@/platform/links';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import { readHtml, type Block, type Span } from './readHtml';
import { RenderImageHTML } from './RenderImageHTML';
import { useRenderHtmlTagsStyle, type TagStyles } from './useRenderHtmlTagsStyle';

interface CustomRenderHtmlProps {
  /** The screen's padding on both sides together. */
  horizontalPadding?: number;
  renderHtmlProps: {
    source: { html: string };
    /** For all texts; the tags' own styles win over it. */
    baseStyle?: TextStyle;
    /** For every text; its style wins over the tags' own. */
    defaultTextProps?: TextProps;
    contentWidth?: number;
    tagsStyles?: TagStyles;
  };
}

/** An HTML text of the service, drawn with the app's own texts and pictures. */
export function CustomRenderHtml({ horizontalPadding = 32, renderHtmlProps }: CustomRenderHtmlProps) {
  const { width } = useWindowDimensions();
  const { tagStyles } = useRenderHtmlTagsStyle();
  const { source, baseStyle, defaultTextProps, contentWidth, tagsStyles = tagStyles } = renderHtmlProps;

  const look = {
    contentWidth: contentWidth ?? width - horizontalPadding,
    tagStyles: tagsStyles,
    textProps: defaultTextProps,
  };
  const textStyle = { ...tagStyles.span, ...baseStyle };
  return <Portions blocks={readHtml(source.html)} textStyle={textStyle} look={look} />;
}

/** More blocks than fit on a screen. */
const PORTION = 10;

/** Draws what is in sight at once, and the rest of a long text below it in portions, whenever the app is idle. */
function Portions({ blocks, ...rest }: BlocksProps) {
  return (
    <>
      <Blocks blocks={blocks.slice(0, PORTION)} {...rest} />
      {blocks.length > PORTION && <FurtherPortions blocks={blocks.slice(PORTION)} {...rest} />}
    </>
  );
}

const FurtherPortions = (props: BlocksProps) => useCalm() && <Portions {...props} />;

interface Look {
  contentWidth: number;
  tagStyles: TagStyles;
  textProps?: TextProps;
}

interface BlocksProps {
  blocks: Block[];
  /** The style that the texts have from the boxes around them. */
  textStyle: TextStyle;
  look: Look;
}

function Blocks({ blocks, textStyle, look }: BlocksProps): ReactNode {
  return blocks.map((block, index) => {
    if (block.kind === 'picture') {
      return <RenderImageHTML key={index} picture={block.picture} contentWidth={look.contentWidth} />;
    }
    if (block.kind === 'text') {
      return (
        <Typography
          key={index}
          type={TypographyTypes.REGULAR16}
          {...look.textProps}
          style={[textStyle, look.textProps?.style]}
        >
          {block.spans.map((span, place) => drawSpan(span, place, look.tagStyles))}
        </Typography>
      );
    }

    const { boxStyle, ...own } = splitStyle(look.tagStyles[block.tag]);
    const inner = { ...textStyle, ...own.textStyle };
    const content = <Blocks blocks={block.children} textStyle={inner} look={look} />;
    if (block.tag === 'hr') return <View key={index} style={styles.line} />;
    if (!block.marker) {
      return (
        <View
          key={index}
          style={[boxStyle, layouts[block.tag]]}
          role={/^h\d$/.test(block.tag) ? 'heading' : undefined}
        >
          {content}
        </View>
      );
    }
    return (
      <View key={index} style={[boxStyle, styles.item]}>
        <Typography type={TypographyTypes.REGULAR16} style={[inner, look.textProps?.style]}>
          {block.marker}
        </Typography>
        <View style={styles.cell}>{content}</View>
      </View>
    );
  });
}

function drawSpan({ text, tags, href }: Span, key: number, tagStyles: TagStyles): ReactNode {
  if (!tags.length) return text;
  const style = tags.map((tag) => tagStyles[tag]);
  if (!href) {
    return (
      <Text key={key} style={style}>
        {text}
      </Text>
    );
  }
  return (
    <Text key={key} style={style} role="link" onPress={() => openUrl(href, ['mailto'])}>
      {text}
    </Text>
  );
}

const isBoxProperty = (name: string) => /^(margin|padding|width)/.test(name);

/** A box keeps its spacing to itself and hands the look of its texts down. */
function splitStyle(style: TextStyle = {}) {
  const entries = Object.entries(style);
  return {
    boxStyle: Object.fromEntries(entries.filter(([name]) => isBoxProperty(name))),
    textStyle: Object.fromEntries(entries.filter(([name]) => !isBoxProperty(name))),
  };
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: 8 },
  line: { height: 1, marginVertical: 12, backgroundColor: StyleGuide.palette.grey },
  row: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1 },
});

const layouts: Partial<Record<string, object>> = { tr: styles.row, td: styles.cell, th: styles.cell };
