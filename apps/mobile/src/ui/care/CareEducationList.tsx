/*
 * Lists the articles that the training engine picks for the user's care areas and limits, each
 * under a head that folds open. The id of the open article is the one piece of state, and a tap on
 * a head sets or clears it. The paragraphs and the review badge are mounted only while their
 * article is open. Without articles nothing is drawn, not even the heading.
 */
import type { CareArea } from '@velmo/contracts';
import { careEducationFor } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { FoldHead } from '../choices/FoldHead';
import { Section } from '../controls/Section';
import { useLocaleText } from '../guide/use-locale-text';
import { Icon } from '../icon/Icon';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { CareReviewBadge } from './CareReviewBadge';

export type CareEducationListProps = {
  readonly areas: readonly CareArea[];
  /** The user trains with limits. */
  readonly adaptive: boolean;
  /** The user is an older adult. */
  readonly older: boolean;
  /** The sheet around has the title and the ground already. */
  readonly inSheet?: boolean | undefined;
};

/** Short articles on pain and training; one is open at a time. */
export function CareEducationList({ areas, adaptive, older, inSheet = false }: CareEducationListProps) {
  const { text } = useDisplay();
  const { line } = useTheme();
  const shown = useLocaleText();
  // One id instead of a flag per article keeps a second one from being open: with A open, a tap on
  // B sets B, and A folds in the same render.
  const [openId, setOpenId] = useState<string>();
  const articles = careEducationFor({ areas, adaptive, older });
  // Has to stay below the hooks, which React needs called in the same order on each render.
  if (articles.length === 0) return null;
  return (
    <Section style={inSheet && { padding: 0 }}>
      <View style={{ gap: 2 }}>
        {!inSheet && (
          <Label bold size={18} role="heading">
            {text('اقرا في دقيقة', 'A one-minute read')}
          </Label>
        )}
        <Label subtle size={13}>
          {text('معلومات عامة، مش نصيحة طبية ليك.', 'General information, not personal medical advice.')}
        </Label>
      </View>
      {articles.map(({ id, title, paragraphs }) => {
        // The paragraphs below are keyed by their English text, so two in one article must not
        // read the same in English.
        const isOpen = id === openId;
        return (
          <View key={id} style={{ gap: 8, paddingTop: 6, borderTopWidth: 1, borderTopColor: line }}>
            <FoldHead
              leading={<Icon name="book" size={20} />}
              title={shown(title)}
              isOpen={isOpen}
              onPress={() => setOpenId(isOpen ? undefined : id)}
            />
            {isOpen && (
              <>
                {paragraphs.map((paragraph) => (
                  <Label key={paragraph.en} size={13}>
                    {shown(paragraph)}
                  </Label>
                ))}
                <CareReviewBadge kind="article" id={id} />
              </>
            )}
          </View>
        );
      })}
    </Section>
  );
}
