import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { FoldHead } from '../../ui/choices/FoldHead';
import { Button } from '../../ui/controls/Button';
import { IconTile } from '../../ui/controls/IconTile';
import { Row } from '../../ui/layout/Row';
import { GroupHeading } from '../../ui/menu/GroupHeading';
import { MenuCard } from '../../ui/menu/MenuCard';
import { linkTo } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { QUESTIONS } from './questions';

/** Answers, one of which is open at a time. */
export function Questions() {
  const { name, text } = useDisplay();
  const { muted } = useTheme();
  const [openId, setOpenId] = useState<string>();
  return (
    <>
      <GroupHeading title={text('إزاي…', 'How do I…')} />
      <MenuCard>
        {QUESTIONS.map(({ id, question, answer, href }) => {
          const isOpen = id === openId;
          return (
            <View key={id} style={{ paddingVertical: 6 }}>
              <FoldHead
                leading={<IconTile icon="help" color={muted} />}
                title={name(question)}
                isOpen={isOpen}
                onPress={() => setOpenId(isOpen ? undefined : id)}
              />
              {isOpen && (
                <View style={{ gap: 10, paddingVertical: 8 }}>
                  <Label subtle>{name(answer)}</Label>
                  <Row>
                    <Button
                      compact
                      secondary
                      title={text('افتح الصفحة', 'Open the page')}
                      onPress={linkTo(href)}
                    />
                  </Row>
                </View>
              )}
            </View>
          );
        })}
      </MenuCard>
    </>
  );
}
