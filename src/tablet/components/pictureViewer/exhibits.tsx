import { View } from 'react-native'
import enlarge from '@/static/test/enlarge.svg'
import teacher from '@/static/test/teacher.svg'
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { ImageGallery, ImagePreview } from '.'

export const exhibits: Exhibit[] = [
  {
    name: 'PictureViewer',
    show: () => (
      <View>
        <Button title="One picture" onPress={() => ImagePreview.show({ source: teacher })} />
        <Button
          title="Several pictures"
          onPress={() => ImageGallery.show({ sourceList: [teacher, enlarge, teacher], imageVsScreenRatio: 0.65 })}
        />
      </View>
    ),
  },
]
