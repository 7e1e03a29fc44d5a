import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { ListItem2 } from '@/components/lists/ListItem2';
import { PagedList } from '@/components/lists/PagedList';
import { PagedList2 } from '@/components/lists/PagedList2';
import type { PagedListHandle } from '@/components/lists/PagedRows';
import { BodyText } from '@/components/texts/BodyText';

type Movement = { id: number; name: string; amount: string };

const bank = (total: number, size: number, fails: (page: number) => boolean) => {
  const asked: number[] = [];
  const service = async (page: number): Promise<Movement[]> => {
    asked.push(page);
    await new Promise((resolve) => setTimeout(resolve, 500));
    if (fails(page) && asked.filter((before) => before === page).length === 1) throw new Error('down');
    const first = (page - 1) * size;
    return Array.from({ length: Math.max(0, Math.min(size, total - first)) }, (_, row) => ({
      id: first + row + 1,
      name: `Comprobante ${first + row + 1}`,
      amount: `$ ${((first + row + 1) * 137.5).toFixed(2).replace('.', ',')}`,
    }));
  };
  return { asked, service };
};

const kinds = {
  '37 filas': () => bank(37, 15, () => false),
  'Sin filas': () => bank(0, 15, () => false),
  'Falla la segunda': () => bank(37, 15, (page) => page === 2),
  '2.000 filas': () => bank(2000, 2000, () => false),
};

const Row = ({ item }: { item: Movement }) => (
  <ListItem2
    title={item.name}
    subtitle="Transferencia enviada"
    right={<BodyText medium text={item.amount} />}
  />
);

export default function Section() {
  const [kind, setKind] = useState<keyof typeof kinds>('37 filas');
  const [list, setList] = useState(kinds[kind]);
  const [second, setSecond] = useState(false);
  const handle = useRef<PagedListHandle>(null);
  const List = second ? PagedList2 : PagedList;
  return (
    <View style={styles.page}>
      <View style={styles.choices}>
        {(Object.keys(kinds) as (keyof typeof kinds)[]).map((name) => (
          <MyButton
            inverted
            key={name}
            label={name}
            fullWidth={false}
            onPressButton={() => {
              setKind(name);
              setList(kinds[name]);
            }}
          />
        ))}
        <MyButton inverted fullWidth={false} label="PagedList2" onPressButton={() => setSecond(!second)} />
        <MyButton
          inverted
          fullWidth={false}
          label="Desde el principio"
          onPressButton={() => handle.current?.onRefresh()}
        />
      </View>
      <List<Movement>
        key={`${kind} ${second}`}
        ref={handle}
        service={list.service}
        pageSize={kind === '2.000 filas' ? 2000 : 15}
        renderItem={({ item }) => <Row item={item} />}
        testID="list"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 8 },
});
