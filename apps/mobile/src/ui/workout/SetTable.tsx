import { Children, createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { columnStyle, type SetColumn } from './set-columns';

export type SetTableProps = {
  /** For the head and all rows, from `setColumns` or the table's own. */
  readonly columns: readonly SetColumn[];
  readonly children?: ReactNode;
};

/** Sets below each other, in columns that are equally wide from the head to the last row. */
export function SetTable({ columns, children }: SetTableProps) {
  return (
    <ColumnsContext value={columns}>
      <View style={{ gap: 4 }}>{children}</View>
    </ColumnsContext>
  );
}

/** The columns' names. A name can have a small line below it. */
export function SetTableHead({
  titles,
}: {
  readonly titles: readonly (string | { readonly title: string; readonly note?: string | undefined })[];
}) {
  return (
    <Columns>
      {titles.map((entry) => {
        const { title, note } = typeof entry === 'string' ? { title: entry, note: undefined } : entry;
        return (
          <View key={title}>
            <Label center subtle size={12} weight="medium">
              {title}
            </Label>
            {note && (
              <Label center subtle size={11}>
                {note}
              </Label>
            )}
          </View>
        );
      })}
    </Columns>
  );
}

/** "current" is the set to do now, "later" one that waits for it. */
export type SetRowState = 'done' | 'current' | 'later';

export type SetTableRowProps = {
  readonly state: SetRowState;
  /** One for each column. */
  readonly children: ReactNode;
  /** Stands under the cells: an error, a warning, the effort. */
  readonly below?: ReactNode;
  readonly hasError?: boolean | undefined;
};

export function SetTableRow({ state, children, below, hasError = false }: SetTableRowProps) {
  const { error, success, surface2 } = useTheme();
  const ground = { done: `${success}1F`, current: surface2, later: undefined }[state];
  return (
    <SetRowContext value={state}>
      <View style={[styles.row, { backgroundColor: ground }, hasError && { borderColor: error }]}>
        <Columns height={state === 'current' ? 64 : 48}>{children}</Columns>
        {below && <View style={styles.below}>{below}</View>}
      </View>
    </SetRowContext>
  );
}

/** The state of the row around a cell. */
export const useSetRowState = (): SetRowState => useContext(SetRowContext);

function Columns({ height, children }: { readonly height?: number; readonly children: ReactNode }) {
  const columns = useContext(ColumnsContext);
  return (
    <Row style={{ alignItems: 'center', gap: 4, minHeight: height }}>
      {Children.toArray(children).map((cell, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its column
        <View key={place} style={columnStyle(columns[place] ?? FALLBACK)}>
          {cell}
        </View>
      ))}
    </Row>
  );
}

const FALLBACK: SetColumn = { share: 1 };
const ColumnsContext = createContext<readonly SetColumn[]>([]);
const SetRowContext = createContext<SetRowState>('later');

const styles = StyleSheet.create({
  row: { borderWidth: 1.5, borderColor: 'transparent', borderRadius: 16 },
  below: { gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
});
