/*
 * Offers kinds of place as a grid of radio tiles. The parent holds the choice: it passes the
 * chosen id in and hears the id of a tapped tile, and the tiles follow once the new value comes
 * back down.
 */
import type { EquipmentTemplate } from '@velmo/exercise-catalog';
import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { LOCATION_TEMPLATES, type LocationTemplate } from '../../domain/person/places/location-templates';
import { TEMPLATE_KIT_ICON } from '../../domain/person/places/place-icons';
import { Pressable } from '../controls/Pressable';
import { RadioGroup } from '../controls/RadioGroup';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { EquipmentIconTile } from './EquipmentIconTile';
import { TileGrid } from './TileGrid';

export type LocationTemplateGridProps = {
  /**
   * An id that is not among the templates leaves every tile unselected.
   */
  readonly value: EquipmentTemplate;
  readonly onChange: (template: EquipmentTemplate) => void;
  /**
   * Left out or undefined, it falls back to the full LOCATION_TEMPLATES.
   */
  readonly templates?: readonly LocationTemplate[] | undefined;
};

/** Asks what kind of place it is. */
export function LocationTemplateGrid({
  value,
  onChange,
  templates = LOCATION_TEMPLATES,
}: LocationTemplateGridProps) {
  const { text } = useDisplay();
  return (
    <RadioGroup label={text('نوع المكان', 'Type of place')}>
      <TileGrid>
        {templates.map((template) => (
          <TemplateTile
            key={template.id}
            template={template}
            selected={template.id === value}
            onPress={() => onChange(template.id)}
          />
        ))}
      </TileGrid>
    </RadioGroup>
  );
}

/**
 * Shows its selection by border, ground and font weight. The picture is not told of it, so it
 * stays at full strength on unselected tiles too.
 */
function TemplateTile({
  template: { id, ar, en },
  selected,
  onPress,
}: {
  readonly template: LocationTemplate;
  readonly selected: boolean;
  /**
   * Already bound to the template's id by the grid, so the tile passes nothing on.
   */
  readonly onPress: () => void;
}) {
  // Large mode lifts the two-line limit on the title, so that big text is not cut off.
  const { largeMode, text } = useDisplay();
  const { primary, soft, surface2 } = useTheme();
  const title = text(ar, en);
  // The border is 2 wide in both states and merely turns transparent, so selecting a tile does not
  // shift its content.
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-selected={selected}
      aria-label={spokenLabel(title)}
      testID={`place-${id}`}
      {...pressedBySpaceBar}
      onPress={onPress}
      style={({ pressed }) => ({
        flexGrow: 1,
        alignItems: 'center',
        gap: 8,
        paddingHorizontal: 8,
        paddingVertical: 12,
        borderWidth: 2,
        borderColor: selected ? primary : 'transparent',
        borderRadius: radius.lg,
        backgroundColor: selected ? soft : surface2,
        opacity: pressed ? 0.8 : 1,
      })}
    >
      <EquipmentIconTile id={TEMPLATE_KIT_ICON[id]} size={44} />
      <Label
        center
        size={13}
        weight={selected ? 'semibold' : 'regular'}
        numberOfLines={largeMode ? undefined : 2}
      >
        {title}
      </Label>
    </Pressable>
  );
}
