export { FlatList as SheetFlatList, SectionList as SheetSectionList } from 'react-native';
