import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { AppPicture } from '@/components';
import { Image } from '@/components/drawings/Image';
import { Zivu } from '@/components/drawings/Zivu';
import { Font } from '@/constants/Font';
import { Colors } from '@/theme/Colors';
import type { DrawingName, PictureName } from '@/theme/drawings/DrawingName';
import { firstPictograms } from '@/theme/drawings/firstPictograms';
import { illustrations } from '@/theme/drawings/illustrations/illustrations';
import { laterPictograms } from '@/theme/drawings/laterPictograms';
import type { PictogramTable } from '@/theme/drawings/Pictogram';

const drawings: PictogramTable[] = [firstPictograms, laterPictograms];
const names = drawings.flatMap((table) => Object.entries(table.names));
const pictures = drawings.flatMap((table) => Object.entries(table.pictures));
const banks = ['GALICIA', 'BNA', 'BBVA', 'ICBC', 'OTRO', 'LUMO'];
const drawnOnDark = /^(learning\w+(?<!Content)|arco|oval|scan_frame)$/;
const sizes = [16, 20, 24, 32, 40, 64, 96];
const document = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20"><style>.a{fill:#00bf62}</style><circle cx="10" cy="10" r="9"/><path class="a" d="M6 6h8v8H6z"/></svg>',
)}`;

function Cell({ name, dark = false, children }: { name: string; dark?: boolean; children: ReactNode }) {
  return (
    <View style={styles.cell}>
      <View style={[styles.stage, dark && styles.dark]}>{children}</View>
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

function Group({ title, children }: { title: string; children: ReactNode }) {
  return (
    <>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.group}>{children}</View>
    </>
  );
}

export default function Section() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Group title="Letters">
        {Object.values(Font).map((fontFamily) => (
          <Text key={fontFamily} style={[styles.letters, { fontFamily }]}>
            {fontFamily} $ 1.284.650,37 · 0123456789 · ¿Ñandú?
          </Text>
        ))}
      </Group>
      <Group title="Sizes">
        {sizes.map((size) => (
          <Zivu key={size} name="receipt" size={size} color={Colors.mineShaft} />
        ))}
        {sizes.map((size) => (
          <Zivu key={size} name="errorGenerico" size={size} />
        ))}
      </Group>
      <Group title="Zivu">
        {names.map(([name, { color }]) => (
          <Cell key={name} name={name} dark={color === 'white'}>
            <Zivu name={name as DrawingName} size={28} color={Colors.mineShaft} />
          </Cell>
        ))}
        <Cell name="star, filled">
          <Zivu name="star" size={28} fill={Colors.dodgerBlue} />
        </Cell>
      </Group>
      <Group title="Banks">
        {banks.map((code) => (
          <Cell key={code} name={code}>
            <Zivu name={`banco${code}`} size={40} />
          </Cell>
        ))}
      </Group>
      <Group title="Fetched">
        <Cell name="Zivu, with its style sheet">
          <Zivu uri={document} size={40} fill={Colors.dodgerBlue} />
        </Cell>
        <Cell name="Image, without">
          <Image uri={document} width={40} height={40} color={Colors.dodgerBlue} />
        </Cell>
        <Cell name="a failure leaves its room">
          <Zivu uri="/nothing.svg" size={40} />
        </Cell>
        <Cell name="a phone company">
          <AppPicture name="claro" size={40} />
        </Cell>
      </Group>
      <Group title="AppPicture">
        {pictures.map(([name, { color }]) => (
          <Cell key={name} name={name} dark={color === 'white'}>
            <AppPicture name={name as PictureName} size={28} />
          </Cell>
        ))}
      </Group>
      <Group title="Illustrations">
        {Object.entries(illustrations).map(([name, draw]) => (
          <View key={name} style={drawnOnDark.test(name) && styles.dark}>
            <Image name={name} width={draw().width} height={draw().height} />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </Group>
      <Group title="Colours">
        {Object.entries(Colors).map(([name, color]) => (
          <View key={name} style={styles.cell}>
            <View style={[styles.colour, { backgroundColor: color }]} />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </Group>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, backgroundColor: Colors.white },
  title: { fontFamily: Font.semiBold, fontSize: 16, lineHeight: 24, marginTop: 24, marginBottom: 8 },
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center' },
  letters: { width: '100%', fontSize: 14, lineHeight: 20 },
  cell: { width: 84, alignItems: 'center' },
  stage: { minWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  dark: { backgroundColor: Colors.dodgerBlue },
  name: { fontFamily: Font.regular, fontSize: 8, lineHeight: 11, textAlign: 'center' },
  colour: {
    width: 56,
    height: 32,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.grayAlto,
  },
});
