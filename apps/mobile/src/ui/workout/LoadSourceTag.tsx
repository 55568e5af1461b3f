/*
 * Draws an icon and a few words in one colour to say where a suggested load comes from. The
 * suggestion is reduced to a kind, which picks the icon and the tone, while the words are taken
 * from the suggestion itself.
 */
import type { LoadSuggestion } from '@velmo/training-engine';
import {
  LOAD_SOURCES,
  loadSourceKind,
  loadSourceTag,
  loadSourceTone,
} from '../../domain/workout/loads/load-source';
import { useLocaleText } from '../guide/use-locale-text';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { catalogNameOf } from './catalog-name';
import { sourceColor } from './source-color';

export type LoadSourceTagProps = { readonly suggestion: LoadSuggestion | undefined };

/** Where a planned load comes from, in one short line; nothing where no load is suggested. */
export function LoadSourceTag({ suggestion }: LoadSourceTagProps) {
  const theme = useTheme();
  const shown = useLocaleText();
  const kind = loadSourceKind(suggestion);
  const tag = loadSourceTag(suggestion, catalogNameOf);
  const tone = loadSourceTone(kind);
  const source = LOAD_SOURCES.find((each) => each.kind === kind);
  // The hooks stand above this return, since React needs the same hooks in each render. One
  // missing result is enough to hide the whole line.
  if (!tag || !tone || !source) return null;
  const color = sourceColor(tone, theme);
  return (
    <Row style={{ gap: 4 }}>
      <Icon name={source.icon} size={14} color={color} />
      <Label size={13} weight="semibold" color={color} numberOfLines={1} style={{ flexShrink: 1 }}>
        {shown(tag)}
      </Label>
    </Row>
  );
}
